import ExpoModulesCore
import WebKit

public class WebViewCookiesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebViewCookies")

    AsyncFunction("clearAsync") { (promise: Promise) in
      // WebKit may only be used on the main thread.
      DispatchQueue.main.async {
        WKWebsiteDataStore.default().removeData(
          ofTypes: [WKWebsiteDataTypeCookies],
          modifiedSince: .distantPast
        ) {
          promise.resolve(nil)
        }
      }
    }
  }
}
