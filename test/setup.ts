import './nativeModules';
import './native/deviceModules';
