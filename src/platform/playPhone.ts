// Makes the browser behave like a phone, which the device panel can control.
import './browser/caret';
import './browser/controls';
import './browser/deviceWindow';
import './browser/dragRows';
import './browser/focusReturn';
