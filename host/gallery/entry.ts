/*
 * Registers the gallery's root component under the name the host starts it by.
 */
import { AppRegistry } from 'react-native';
import { KitGallery } from './KitGallery';

AppRegistry.registerComponent('KitGallery', () => KitGallery);
