import ExpoModulesCore
import WebKit

public class WebDataModule: Module {
  // Only one object may use the files on the disk. They are for icons and animations: pictures have a cache
  // of their own. iOS stores no response that is larger than a twentieth of this disk capacity.
  private static let responseCache = ResponseCache(
    memoryCapacity: 4_000_000,
    diskCapacity: 50_000_000,
    directory: nil
  )

  public func definition() -> ModuleDefinition {
    Name("WebData")

    OnCreate {
      URLCache.shared = WebDataModule.responseCache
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
