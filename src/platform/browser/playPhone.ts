// Makes the browser behave like a phone, which the device panel can control.
import './caret';
import './controls';
import './deviceWindow';
import './dragRows';
import './focusReturn';
