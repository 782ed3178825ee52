import Foundation

/// Never stores the response to a request with "Cache-Control: no-store". The app sends that header
/// wherever it expects personal data, but iOS would store the response all the same, unencrypted.
final class ResponseCache: URLCache {
  override func storeCachedResponse(_ response: CachedURLResponse, for task: URLSessionDataTask) {
    // Redirects lose the header.
    if allowsStoring(task.originalRequest) {
      super.storeCachedResponse(response, for: task)
    }
  }

  override func storeCachedResponse(_ response: CachedURLResponse, for request: URLRequest) {
    if allowsStoring(request) {
      super.storeCachedResponse(response, for: request)
    }
  }

  private func allowsStoring(_ request: URLRequest?) -> Bool {
    return request?.value(forHTTPHeaderField: "Cache-Control") != "no-store"
  }
}
