import ExpoModulesCore
import WebKit

public class WebDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebData")

    OnCreate {
      // Responses hold personal data, and iOS would keep them unencrypted. Pictures have a cache of their own.
      URLCache.shared.diskCapacity = 0
    }

    AsyncFunction("clearCookiesAsync") { (promise: Promise) in
      self.clear([WKWebsiteDataTypeCookies], promise)
    }

    AsyncFunction("clearAllAsync") { (promise: Promise) in
      URLCache.shared.removeAllCachedResponses()
      self.clear(nil, promise)
    }
  }

  /// Clears these types of data of web views, or all of them.
  private func clear(_ types: Set<String>?, _ promise: Promise) {
    // WebKit may only be used on the main thread.
    DispatchQueue.main.async {
      WKWebsiteDataStore.default().removeData(
        ofTypes: types ?? WKWebsiteDataStore.allWebsiteDataTypes(),
        modifiedSince: .distantPast
      ) {
        promise.resolve(nil)
      }
    }
  }
}
