// A browser gives a sideways drag to the list by itself, without the cost of a gesture handler for each.
export { FlatList as RailList } from 'react-native';
