export { TextInput as SheetTextField } from 'react-native';
