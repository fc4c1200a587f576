const BUNDLER_PATHS = [
  /^\/(index\.html|frame\.html|favicon\.\w+|metadata\.json)?$/,
  /\.(bundle|map)$/,
  /^\/(assets|_expo|node_modules|inspector|json|debugger-frontend|expo-dev-plugins)(\/|$)/,
  /^\/(hot|message|events|symbolicate|logs|status|reload|onchange)$/,
  /^\/open-(stack-frame|debugger|url)$/,
];

/** The app and the service share one origin; this tells the service's requests from the bundler's. */
export function isServiceRequest(method = 'GET', url = '/'): boolean {
  const [path = ''] = url.split('?');
  // GET is the app's page, POST the viewability address.
  if (path === '/' && method === 'POST') return true;
  return !BUNDLER_PATHS.some((pattern) => pattern.test(path));
}
