export { NestedReorderableList as NestedList } from 'react-native-reorderable-list'
