/*
 * Patches the MainActivity.kt that Expo generates, during prebuild, by exact replacement of text.
 * The changes depend on each other: the import of Build goes together with the version check that
 * used it, and the added code needs the import of Intent. Each change is either found in place
 * already, applied, or reported as an error, so the plugin can run again on the same folder.
 */
import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

/** Replacements in the MainActivity.kt of Expo's template. */
const changes = [
	{
		from: 'import android.os.Build\n',
		to: 'import android.content.Intent\n',
	},
	{
		from: '    super.onCreate(null)\n  }\n',
		to: `    // Android creates the screen anew with the link, message or shortcut that opened it the first time.
    // After a restart of the phone or a forced stop, the list of recent apps does the same, but without a saved state.
    val isFromRecentApps = (intent?.flags ?: 0) and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) setIntent(Intent())
    super.onCreate(null)
  }

  override fun onNewIntent(intent: Intent) {
    // A link may arrive before the scripts listen. They ask for it later, and would get the first one.
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
	},
	{
		from: `      if (Build.VERSION.SDK_INT <= Build.VERSION_CODES.R) {
          if (!moveTaskToBack(false)) {
              // For non-root activities, use the default implementation to finish them.
              super.invokeDefaultOnBackPressed()
          }
          return
      }

      // Use the default back button implementation on Android S
      // because it's doing more than [Activity.moveTaskToBack] in fact.
      super.invokeDefaultOnBackPressed()
`,
		to: `      // Android 12 and newer would close a screen that a link has opened, but keep the scripts.
      if (!moveTaskToBack(false)) super.invokeDefaultOnBackPressed()
`,
	},
];

/** Lets links open their page on Android, also when the system has closed the app's screen. */
const androidLinks: ConfigPlugin = (config) =>
	withMainActivity(config, (project) => {
		// The file's source is held as one string in contents. What is left there when the project
		// is returned gets written to disk.
		const file = project.modResults;
		for (const { from, to } of changes) {
			// Prebuild also runs on a folder that it has generated before.
			if (file.contents.includes(to)) continue;
			// Stops the build when the template's text has changed, even by a space. Otherwise the
			// app would be built without the change, and nobody would notice before a link fails.
			if (!file.contents.includes(from)) {
				throw new Error(
					`plugins/androidLinks.ts no longer fits Expo's template: MainActivity.kt should hold this:\n${from}`,
				);
			}
			// Replaces the first occurrence only. In a replacement string "$" has a special
			// meaning, so a text with Kotlin's "$name" would need a function here instead.
			file.contents = file.contents.replace(from, to);
		}
		return project;
	});

export default androidLinks;
