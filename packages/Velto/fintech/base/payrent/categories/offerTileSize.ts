import { Dimensions } from 'react-native';

// The offers below the amount, drawn 710 wide and 150 high.
export const TILE_WIDTH = Dimensions.get('window').width;
export const TILE_HEIGHT = (TILE_WIDTH * 150) / 710;
