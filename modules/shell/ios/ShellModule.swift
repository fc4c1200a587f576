import ExpoModulesCore

/// What the app needs of an iPhone beside its packages.
public final class ShellModule: Module {
  /// Only the main thread touches it.
  private var task = UIBackgroundTaskIdentifier.invalid

  public func definition() -> ModuleDefinition {
    Name("MivoraShell")

    // Before the script draws anything.
    OnCreate {
      _ = mendClasses
    }

    Function("takeTime") {
      DispatchQueue.main.async { self.takeTime() }
    }

    Function("giveTimeBack") {
      DispatchQueue.main.async { self.giveTimeBack() }
    }
  }

  /// Lets the app run on for a while after she has left it.
  private func takeTime() {
    guard task == .invalid else { return }
    // What still holds time when it is over, iOS ends.
    task = UIApplication.shared.beginBackgroundTask { self.giveTimeBack() }
  }

  private func giveTimeBack() {
    guard task != .invalid else { return }
    UIApplication.shared.endBackgroundTask(task)
    task = .invalid
  }
}
