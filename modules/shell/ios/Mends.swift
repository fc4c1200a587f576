import Photos
import UIKit

/// What others' classes need, done once: a reload of the script creates the module again.
let mendClasses: Void = {
  // It still draws what it last did.
  neverReuse("LottieAnimationViewComponentView")
  // A field of one line would keep the place that its placeholder had in one of several.
  neverReuse("RCTTextInputComponentView")
  refuseLivePhotos()
  callOffPictures()
  nameKeyWindow()
}()

/// The toolkit hands a view that has gone to the next who needs one, unless its class says no.
private func neverReuse(_ viewClass: String) {
  guard let view: AnyClass = NSClassFromString(viewClass) else { return }
  let answer: @convention(block) (AnyObject) -> Bool = { _ in false }
  class_addMethod(
    object_getClass(view),
    NSSelectorFromString("shouldBeRecycled"),
    imp_implementationWithBlock(answer),
    "B@:"
  )
}

/// The photo picker's package asks of each photo whether it is a live one, which nobody wants, and
/// iOS 27.1 ends the app while it looks up what a live photo can be read from. So that is nothing.
private func refuseLivePhotos() {
  let answer: @convention(block) (AnyObject) -> NSArray = { _ in NSArray() }
  class_replaceMethod(
    object_getClass(PHLivePhoto.self),
    NSSelectorFromString("readableTypeIdentifiersForItemProvider"),
    imp_implementationWithBlock(answer),
    "@@:"
  )
}

/// A picture under way holds the view that would call it off when it goes. So all that she has
/// scrolled past would load before what she looks at.
private func callOffPictures() {
  typealias Invalidate = @convention(c) (AnyObject, Selector) -> Void
  let selector = NSSelectorFromString("invalidate")
  let cancel = NSSelectorFromString("cancel")
  guard let viewClass: AnyClass = NSClassFromString("ExpoImage.ImageView"),
    let method = class_getInstanceMethod(viewClass, selector)
  else { return }
  let original = unsafeBitCast(method_getImplementation(method), to: Invalidate.self)
  let answer: @convention(block) (AnyObject) -> Void = { view in
    original(view, selector)
    let load = Mirror(reflecting: view).descendant("pendingOperation") as? NSObject
    if let load, load.responds(to: cancel) { load.perform(cancel) }
  }
  // For this class alone: it inherits the method from all views of its kind.
  class_replaceMethod(viewClass, selector, imp_implementationWithBlock(answer), "v@:")
}

/// While another app beside this one has the keyboard, iOS names no key window, and the photo picker's
/// package finds nothing to open it over.
private func nameKeyWindow() {
  typealias KeyWindow = @convention(c) (AnyObject, Selector) -> UIWindow?
  let selector = NSSelectorFromString("keyWindow")
  guard let method = class_getInstanceMethod(UIApplication.self, selector) else { return }
  let original = unsafeBitCast(method_getImplementation(method), to: KeyWindow.self)
  let answer: @convention(block) (AnyObject) -> UIWindow? = { app in
    original(app, selector) ?? keyWindowInFront()
  }
  method_setImplementation(method, imp_implementationWithBlock(answer))
}

/// Only the main thread touches it.
private var isAskingScene = false

/// The scene's own, and none where it has none: iOS asks too, to see whether a window has yet to become one.
private func keyWindowInFront() -> UIWindow? {
  // The scene may in turn ask the app.
  guard Thread.isMainThread, !isAskingScene else { return nil }
  isAskingScene = true
  defer { isAskingScene = false }
  let scenes = UIApplication.shared.connectedScenes.compactMap { $0 as? UIWindowScene }
  return scenes.first { $0.activationState == .foregroundActive }?.keyWindow
}
