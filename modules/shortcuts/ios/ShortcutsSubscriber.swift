import ExpoModulesCore
import UIKit

/// The system delivers only the kinds that Info.plist names, so all routines share this one.
let routineActivityType = "com.velkaro.Trenvo.startRoutine"

/// Keeps what opens the app until its script asks for it. Used on the main queue only.
enum Waiting {
  static var invocation: [String: String]?
  static var quickAction: String?
  static var onInvoke: (() -> Void)?
}

public class ShortcutsSubscriber: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([any UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    guard userActivity.activityType == routineActivityType else {
      return false
    }
    Waiting.invocation = userActivity.userInfo as? [String: String]
    Waiting.onInvoke?()
    return true
  }

  public func application(
    _ application: UIApplication,
    performActionFor shortcutItem: UIApplicationShortcutItem,
    completionHandler: @escaping (Bool) -> Void
  ) {
    Waiting.quickAction = shortcutItem.type
    completionHandler(true)
  }
}
