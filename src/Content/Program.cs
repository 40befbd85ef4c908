if (args is ["figures", var sheet]) return Content.Figures.Sheet.Write(sheet);
return 0;
