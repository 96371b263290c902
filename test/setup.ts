import './nativeModules';
import './native/deviceModules';
import './sdks';
