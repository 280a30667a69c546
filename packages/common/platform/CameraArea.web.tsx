import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { CameraAreaProps } from './cameraTypes';
import { nativeModule } from './nativeModule';

export interface Viewfinder {
  /** Tells the address of what the camera sees, until the answer is called. */
  look(onPicture: (url: string) => void): () => void;
}

export const CameraArea = ({ name, style, testID }: CameraAreaProps) => {
  const [picture, setPicture] = useState('');
  useEffect(() => nativeModule<Viewfinder>('Viewfinder')?.look(setPicture), []);
  return (
    <View aria-label={name} role="img" style={[styles.area, style]} testID={testID}>
      {picture !== '' && <Image resizeMode="cover" source={{ uri: picture }} style={styles.picture} />}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { overflow: 'hidden', backgroundColor: '#000000' },
  picture: { width: '100%', height: '100%' },
});
