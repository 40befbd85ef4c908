using System.Security.Cryptography;
using MessagePack;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.Extensions.FileProviders;
using Network;

namespace Server;

/// <summary>The game's server on this machine: answers requests from its state, and hands out assets, master data and pages.</summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly WebApplication app_;
    private readonly ServerOptions options_;
    private readonly Endpoints endpoints_ = new();
    private readonly Pages pages_;
    private readonly Answers answers_;
    private readonly string run_ = Players.NewSecret();
    private DateOnly renewed_;      // the game day

    private GameServer(ServerOptions options)
    {
        options_ = options;
        Store = new Store(options.DataFile);
        Players = new Players(Store);
        answers_ = new Answers(Store);
        Till = new Till(this);
        Rules = ReadRules();
        renewed_ = options.Renew == null ? default : Rules.Day(Now);
        Store.Transact(() =>
        {
            Neighbours.Move(Store, Players, Rules, Now, English);
            return true;
        });
        pages_ = new Pages(this);
        Controllers.Register(endpoints_, this);

        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(System.Net.IPAddress.Loopback, options.Port));
        builder.Services.AddRoutingCore();
        app_ = builder.Build();
        Directory.CreateDirectory(options.ContentFolder);
        app_.Use(Guard);
        app_.UseStaticFiles(new StaticFileOptions
        {
            FileProvider = new PhysicalFileProvider(Path.GetFullPath(options.ContentFolder)),
            ServeUnknownFileTypes = true,
            DefaultContentType = "application/octet-stream",
        });
        app_.Run(Answer);
    }

    /// <summary>Ends in "/"; the one address that a client needs to know.</summary>
    public string Address { get; private set; } = "";

    public DateTime Now => options_.Now();

    public bool English => options_.English;

    public bool Debug => options_.Debug;

    public Store Store { get; }

    public Players Players { get; }

    public Rules Rules { get; private set; }

    public Till Till { get; }

    public Faults Faults { get; } = new();

    public static async Task<GameServer> Start(ServerOptions options)
    {
        var server = new GameServer(options);
        await server.app_.StartAsync();
        var addresses = server.app_.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!;
        server.Address = addresses.Addresses.First() + "/";
        return server;
    }

    public async ValueTask DisposeAsync()
    {
        await app_.DisposeAsync();
        Store.Dispose();
    }

    /// <summary>A game that begins has the schedules of its day, however long the server has run.</summary>
    public void Renew()
    {
        if (options_.Renew != null && Rules.Day(Now) is var today && today != renewed_)
        {
            try
            {
                options_.Renew();
            }
            catch (Exception error) when (Engine.Trouble.Is(error))
            {
                throw new Engine.Trouble(error, options_.ContentFolder);
            }
            (Rules, renewed_) = (ReadRules(), today);
        }
    }

    private Rules ReadRules() => new(options_.ContentFolder, () => Now, !English, options_.Random);

    /// <summary>
    /// Only the game asks here. A page in the player's browser could send forms too, but names its origin; one under a name that was made to lead to this
    /// machine could even read the answers, but asks for that name.
    /// </summary>
    private static Task Guard(HttpContext context, RequestDelegate next)
    {
        var (request, port) = (context.Request, context.Connection.LocalPort);
        if (request.Headers.Origin.Count == 0 && request.Host.Host is "127.0.0.1" or "localhost" && (request.Host.Port ?? 80) == port)
        {
            return next(context);
        }
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Task.CompletedTask;
    }

    private async Task Answer(HttpContext context)
    {
        var path = context.Request.Path.Value!.TrimStart('/');
        if (HttpMethods.IsGet(context.Request.Method) && path.StartsWith(Pages.FOLDER, StringComparison.Ordinal))
        {
            await pages_.Answer(context, path[Pages.FOLDER.Length..]);
            return;
        }
        if (!HttpMethods.IsPost(context.Request.Method) || endpoints_.Find(path) is not { } handler)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        var (fault, result) = Faults.Take();
        if (fault == Fault.CUT_BEFORE)
        {
            context.Abort();
            return;
        }
        IFormCollection form;
        try
        {
            form = await context.Request.ReadFormAsync();
        }
        catch (Exception e) when (e is InvalidOperationException or InvalidDataException or IOException or NotSupportedException)       // no form, one over the limits, cut short, or in UTF-7
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }
        var answer = result == ResultCode.NORMAL ? Handle(path, handler, form) : Refuse(new Refusal("TEST", result));
        switch (fault)
        {
            case Fault.CUT_AFTER:
                context.Abort();
                return;
            case Fault.HTTP_500:
                context.Response.StatusCode = StatusCodes.Status500InternalServerError;
                return;
            case Fault.GARBAGE:
                answer = RandomNumberGenerator.GetBytes(answer.Length);
                break;
            case Fault.CUT_ANSWER:
                answer = answer[..(answer.Length / 2)];
                break;
            case Fault.SILENCE:
                await Task.Delay(Timeout.Infinite, context.RequestAborted).ContinueWith(static _ => { }, TaskScheduler.Default);
                return;
        }
        await context.Response.Body.WriteAsync(answer);
    }

    /// <summary>The envelope of the answer: a result, or why there is none.</summary>
    private byte[] Handle(string path, Func<Call, byte[], byte[]> handler, IFormCollection form)
    {
        string key = form["hash"].ToString(), session = form["session_id"].ToString(), iv = form["iv"].ToString();
        var cipher = path == ApiGetProjectUrl.method ? AESManager.AESType.PROJECT_MANAGER : AESManager.AESType.NORMAL;
        if (iv.Length != AESManager.CreateIV(cipher).Length)
        {
            return Refuse(new Forgery("FORMAT"));
        }
        try
        {
            var text = System.Text.Encoding.UTF8.GetString(AESManager.DecryptRJ256(iv, form["body"].ToString(), cipher)).TrimEnd('\0');
            var send = Convert.FromBase64String(text);
            // A newcomer's wish holds no secret, and two of them may be alike: it is good for this run, and only one sent again asks for it.
            var is_newcomer = path == ApiCreate.method;
            var wish = string.Join('\n', is_newcomer ? run_ : key, session, form["date"], path, text);
            Refusal? refusal = null;
            var plain = Store.Transact(() =>
            {
                // The copies of a request come in any order; whichever is first counts, the others get its answer.
                if ((!is_newcomer || form["retry"] != "0") && answers_.Find(wish) is { } given)
                {
                    return given;
                }
                try
                {
                    var answer = handler(new Call(this, key, session), send);
                    answers_.Keep(wish, answer, Now);
                    return answer;
                }
                catch (Refusal caught) when (caught.KeepsChanges)
                {
                    refusal = caught;
                    return [];
                }
            });
            return refusal != null ? Refuse(refusal) : Wire.Encode(new Api.CommonResultData { result = 0, body = AESManager.EncryptRJ256(iv, plain, cipher) });
        }
        catch (Refusal caught)
        {
            return Refuse(caught);
        }
        catch (Exception e) when (e is FormatException or CryptographicException or MessagePackSerializationException)
        {
            return Refuse(new Forgery("FORMAT"));
        }
        catch (Engine.Trouble trouble)      // a full disk for one: the player mends it and sends again
        {
            return Refuse(new Refusal("DISK", trouble.Message));
        }
        catch (Exception e)
        {
            // A mistake of ours: the player may give up and go on, and whoever runs the server sees where it happened.
            Console.Error.WriteLine($"{path}: {e}");
            return Refuse(new Refusal("SERVER", Rules.Say(Id.SYSTEM_TEXT.SERVER_MISTAKE)));
        }
    }

    private static byte[] Refuse(Refusal refusal) => Wire.Encode(new Api.CommonResultData
    {
        result = (int)refusal.Result,
        error = new Api.CommonResultError { code = refusal.Code, message = refusal.Message },
    });
}
