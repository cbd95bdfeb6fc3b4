import ExpoModulesCore
import UIKit

/// Where there is room, also on a wide phone, the sheet is a popover, and UIKit ends the app unless it is told
/// what that points to. React Native's own sheet tells it on iPads alone (React Native 0.88).
public class ShareSheetModule: Module {
  public func definition() -> ModuleDefinition {
    Name("ShareSheet")

    AsyncFunction("open") { (text: String?, link: URL?, promise: Promise) in
      guard let screen = self.appContext?.utilities?.currentViewController() else {
        promise.reject("ERR_NO_SCREEN", "There is no screen to show the sheet on")
        return
      }
      var items: [Any] = []
      if let text {
        items.append(text)
      }
      if let link {
        items.append(link)
      }
      let sheet = UIActivityViewController(activityItems: items, applicationActivities: nil)
      sheet.completionWithItemsHandler = { _, isShared, _, failure in
        if let failure {
          promise.reject(failure)
        } else {
          promise.resolve(isShared)
        }
      }
      SceneGeometry.anchorPopover(of: sheet, to: screen.view)
      screen.present(sheet, animated: true)
    }
    .runOnQueue(.main)
  }
}
