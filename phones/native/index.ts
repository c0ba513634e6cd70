// The native side of a phone, as far as the app's pages ask for it.
import './clock';
import './engine';
import './modules';
import './expo';
