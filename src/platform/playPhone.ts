// In the browser the page plays a phone, and the device panel may reach in.
import './browser/caret';
import './browser/controls';
import './browser/deviceWindow';
import './browser/focusReturn';
