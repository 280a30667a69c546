/*
 * Shows two texts at the ends of a row and lets a parent replace them through a ref without
 * rendering itself again. The `left` and `right` props count only on mount; after that the texts
 * change through the handle. To show new props, the parent has to mount it anew, for example with
 * another `key`.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '../../../ui/text/BaseText';
import { FONTS } from '../../../ui/theme/FONTS';
import { scale } from '../../../ui/theme/wholeScaling';
import { filterLook } from './filterLook';

export interface SliderValueLabelsHandle {
  setLeft: (text: string) => void;
  setRight: (text: string) => void;
}

interface SliderValueLabelsProps {
  ref?: Ref<SliderValueLabelsHandle>;
  left: string;
  right: string;
  isDark?: boolean;
}

/** The texts over the ends of a slider. While a knob moves they change alone, not what they lie in. */
export const SliderValueLabels = ({ ref, isDark, ...first }: SliderValueLabelsProps) => {
  const [left, setLeft] = useState(first.left);
  const [right, setRight] = useState(first.right);
  // The setters of `useState` stay the same between renders, so the handle can be made once with
  // an empty dependency list.
  useImperativeHandle(ref, () => ({ setLeft, setRight }), []);
  const look = [styles.text, { color: filterLook(isDark).value }];
  return (
    <View style={styles.row}>
      <BaseText look={look}>{left}</BaseText>
      <BaseText look={look}>{right}</BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4 },
  text: { fontFamily: FONTS.appFont, fontSize: scale(14), lineHeight: scale(18) },
});
