Pod::Spec.new do |s|
  s.name             = 'MivoraShell'
  s.version          = '1.0.0'
  s.summary          = 'What the app needs of an iPhone beside its packages'
  s.description      = s.summary
  s.license          = 'UNLICENSED'
  s.author           = 'Mivora'
  s.homepage         = 'https://mivora.cn'
  s.platforms        = { :ios => '16.4' }
  s.swift_version    = '5.9'
  s.source           = { :git => '' }
  s.static_framework = true
  s.source_files     = '*.swift'
  s.dependency 'ExpoModulesCore'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
