/*
 * Renders a draggable sheet with two sample lines in the dark look; developerScreens registers it
 * as a transparent modal, so the screen it was opened from can stay visible behind it.
 */
import { StyleSheet, View } from 'react-native';
import { DraggableBottomSheet } from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';

/** A sheet to try. */
export const ModalDevScreen = () => (
  <DraggableBottomSheet useBottomInset>
    <DarkLook value>
      <View style={styles.content} testID="modalDev">
        <RoleText kind="heading">This is the modal content!</RoleText>
        <RoleText>You can drag me up and down!</RoleText>
      </View>
    </DarkLook>
  </DraggableBottomSheet>
);

const styles = StyleSheet.create({ content: { alignItems: 'center', rowGap: 12, padding: 32 } });
