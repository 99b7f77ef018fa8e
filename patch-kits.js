// Mends, whenever packages are installed, what no setting of theirs reaches.
const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const KIT = 'node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview/';

const patches = [
  {
    file: `${KIT}RNCWebChromeClient.java`,
    from: /(?<=public void onPermissionRequest\(final PermissionRequest request\) \{\n)/,
    // The kit gives every page the camera and the microphone that the app may use.
    to: `
        List<String> wanted = java.util.Arrays.asList(request.getResources());
        boolean wantsToRecord = wanted.contains(PermissionRequest.RESOURCE_VIDEO_CAPTURE)
            || wanted.contains(PermissionRequest.RESOURCE_AUDIO_CAPTURE);
        android.content.Context app = this.mWebView.getContext();
        int hotel = app.getResources().getIdentifier("recording_web_origin", "string", app.getPackageName());
        String page = request.getOrigin().getScheme() + "://" + request.getOrigin().getEncodedAuthority();
        if (wantsToRecord && (hotel == 0 || !app.getString(hotel).equals(page))) {
            request.deny();
            return;
        }
`,
  },
  {
    file: 'node_modules/@expo/metro-config/build/serializer/serializeChunks.js',
    from: /(?<=const toCompare = .*\n *const commonDependencies = new Set\(\);\n)/,
    // Whatever two lazy screens share would come with a browser's first scripts. What few of them share goes with each
    // instead; it runs once, however often it comes.
    to: `    const users = new Map();
    for (const { isAsync, deps } of toCompare.splice(0))
        if (isAsync) for (const dep of deps) users.set(dep, (users.get(dep) ?? 0) + 1);
    for (const [dep, count] of users) if (count > 3) commonDependencies.add(dep);
`,
  },
  {
    file: 'node_modules/react-native-web/dist/modules/usePressEvents/index.js',
    from: /useEffect/g,
    // A button learnt what it does a moment after it was drawn: a quick press did what the last drawing had it do.
    to: 'useLayoutEffect',
  },
];

for (const { file, from, to } of patches) {
  const path = join(__dirname, file);
  const text = readFileSync(path, 'utf8');
  if (text.includes(to)) continue;
  const patched = text.replace(from, () => to);
  if (patched === text) throw new Error(`${file} has changed: see whether it still needs the patch`);
  // A new file: the old one may be shared with another checkout.
  writeFileSync(`${path}.new`, patched);
  renameSync(`${path}.new`, path);
}
