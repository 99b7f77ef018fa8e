/** In a browser, drawers and stacks do without the gesture kit. */
export { View as GestureRoot } from 'react-native';
