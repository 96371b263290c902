/** A sideways list that keeps its own drag inside a sheet or another gesture's area. */
export { FlatList as RailList } from 'react-native-gesture-handler';
