/*
 * Fills the slots of `ButtonSkeleton` with a themed background and a centred title.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { BoxedText } from '../text/BoxedText';
import { Generic } from '../theme/tokens/Generic';
import { Layouts } from '../theme/tokens/Layouts';
import { Size } from '../theme/tokens/Size';
import type { ThemeCode } from '../theme/tokens/THEME_CODE';
import { Buttons } from '../theme/tokens/typography';
import { ButtonSkeleton } from './ButtonSkeleton';
import { MediumImpactBackground } from './MediumImpactBackground';

interface MediumImpactBtnProps {
  title: string;
  /**
   * Has no default on purpose of its two uses: left out, it gives the flat plane and the fainter
   * title, while "default" gives the ring and the full white one.
   */
  theme?: ThemeCode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export const MediumImpactBtn = ({ title, theme, style, onPress }: MediumImpactBtnProps) => (
  <ButtonSkeleton onPress={onPress} style={[styles.button, style]}>
    <ButtonSkeleton.BgContent>
      <MediumImpactBackground theme={theme} />
    </ButtonSkeleton.BgContent>
    <ButtonSkeleton.Content style={[Layouts.center, styles.content]}>
      <BoxedText look={[styles.title, { color: theme ? Generic.white100 : Generic.white80 }]}>
        {title}
      </BoxedText>
    </ButtonSkeleton.Content>
  </ButtonSkeleton>
);

/**
 * `alignSelf` keeps a column from stretching the button, so its width comes from the title and the
 * title's margins. The content's vertical margins come off the fixed height, and the title has to
 * fit in what is left. A caller's `style` comes later and can override the height.
 */
const styles = StyleSheet.create({
  button: { height: Size.size_48, alignSelf: 'flex-start' },
  content: { marginVertical: Size.size_16 },
  title: { ...Buttons.b14_500, marginHorizontal: Size.size_16 },
});
