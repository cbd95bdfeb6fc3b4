import ExpoModulesCore
import Intents
import IntentsUI

struct ShortcutRecord: Record {
  @Field var title: String = ""
  @Field var persistentIdentifier: String = ""
  @Field var suggestedInvocationPhrase: String = ""
  @Field var keywords: [String] = []
  @Field var userInfo: [String: String] = [:]
  @Field var requiredUserInfoKeys: [String] = []
  @Field var isEligibleForSearch: Bool = false
  @Field var isEligibleForPrediction: Bool = false
  @Field var needsSave: Bool = false
}

public class ShortcutsModule: Module {
  /// The dialog does not hold on to its delegate.
  private var answer: DialogAnswer?

  public func definition() -> ModuleDefinition {
    Name("Shortcuts")

    Events("onInvoke")

    OnStartObserving("onInvoke") {
      DispatchQueue.main.async {
        Waiting.onInvoke = { [weak self] in self?.sendEvent("onInvoke") }
      }
    }

    AsyncFunction("takeInvocation") { () -> [String: String]? in
      defer { Waiting.invocation = nil }
      return Waiting.invocation
    }
    .runOnQueue(.main)

    AsyncFunction("takeQuickAction") { () -> String? in
      defer { Waiting.quickAction = nil }
      return Waiting.quickAction
    }
    .runOnQueue(.main)

    AsyncFunction("present") { (shortcut: ShortcutRecord, promise: Promise) in
      guard let screen = self.appContext?.utilities?.currentViewController() else {
        promise.reject("ERR_NO_SCREEN", "There is no screen to show the dialog on")
        return
      }
      let dialog = INUIAddVoiceShortcutViewController(shortcut: INShortcut(userActivity: makeActivity(shortcut)))
      self.answer = DialogAnswer(promise)
      dialog.delegate = self.answer
      screen.present(dialog, animated: true)
    }
    .runOnQueue(.main)
  }
}

private func makeActivity(_ shortcut: ShortcutRecord) -> NSUserActivity {
  let activity = NSUserActivity(activityType: routineActivityType)
  activity.title = shortcut.title
  activity.persistentIdentifier = shortcut.persistentIdentifier
  activity.suggestedInvocationPhrase = shortcut.suggestedInvocationPhrase
  activity.keywords = Set(shortcut.keywords)
  activity.userInfo = shortcut.userInfo
  activity.requiredUserInfoKeys = Set(shortcut.requiredUserInfoKeys)
  activity.isEligibleForSearch = shortcut.isEligibleForSearch
  activity.isEligibleForPrediction = shortcut.isEligibleForPrediction
  activity.needsSave = shortcut.needsSave
  return activity
}

private class DialogAnswer: NSObject {
  private let promise: Promise

  init(_ promise: Promise) {
    self.promise = promise
    super.init()
  }
}

extension DialogAnswer: INUIAddVoiceShortcutViewControllerDelegate {
  func addVoiceShortcutViewController(
    _ controller: INUIAddVoiceShortcutViewController,
    didFinishWith voiceShortcut: INVoiceShortcut?,
    error: Error?
  ) {
    controller.dismiss(animated: true)
    if let voiceShortcut {
      promise.resolve(["status": "added", "phrase": voiceShortcut.invocationPhrase])
    } else {
      promise.reject("ERR_NOT_ADDED", error?.localizedDescription ?? "The shortcut was not added")
    }
  }

  func addVoiceShortcutViewControllerDidCancel(_ controller: INUIAddVoiceShortcutViewController) {
    controller.dismiss(animated: true)
    promise.resolve(["status": "cancelled"])
  }
}
