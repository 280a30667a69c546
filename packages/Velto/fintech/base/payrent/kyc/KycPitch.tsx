/*
 * Tells the payer why the check is worth it, with a picture, a title, two lines of text and a row
 * of reasons that scrolls sideways. In its short form the title and the curve beneath it remain,
 * which leaves the height to the form and the keyboard. The reasons come from kycPitch, and their
 * titles serve as keys, so no two may be the same.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { kycPitch } from './kycOptions';
import { kycStrings } from './kycStrings';

/**
 * The drawing is 360 wide and stretches to any width, as its proportions needn't be kept. The
 * curve starts at 1 and its control point lies at 28, so its lowest point is 0.25 + 14 + 0.25 =
 * 14.5. With half the stroke that makes 15.5, just inside the height of 16.
 */
const Curve = () => {
  const { line } = useRoles();
  return (
    <Svg height={16} preserveAspectRatio="none" style={styles.curve} viewBox="0 0 360 16" width="100%">
      <Path d="M0 1Q180 28 360 1" fill="none" stroke={line} strokeWidth={2} />
    </Svg>
  );
};

/** Why the payer should go to the trouble. While they type, only its title has room. */
export const KycPitch = ({ isShort }: { isShort: boolean }) => {
  const { accent, inset } = useRoles();
  return (
    <View style={styles.pitch}>
      {!isShort && (
        <KitImage
          source={require('../../assets/img/payrent/kyc/identity.webp') as number}
          style={styles.picture}
        />
      )}
      <RoleText kind="title" style={styles.title}>
        {kycStrings.title}
      </RoleText>
      {!isShort && (
        <RoleText style={styles.text} tone="quiet">
          {`${kycStrings.firstLine}\n${kycStrings.secondLine}`}
        </RoleText>
      )}
      <Curve />
      {!isShort && (
        <>
          <RoleText kind="heading">{kycStrings.why}</RoleText>
          <ScrollView
            contentContainerStyle={styles.reasons}
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.list}
            testID="kyc_pitch"
          >
            {kycPitch.map(({ title, icon: Icon }) => (
              <View key={title} style={[styles.reason, { backgroundColor: inset }]}>
                <Icon color={accent} size={20} />
                <RoleText kind="note" style={styles.reasonText}>
                  {title}
                </RoleText>
              </View>
            ))}
          </ScrollView>
        </>
      )}
    </View>
  );
};

/**
 * The pitch centres its children, so the list has to stretch itself to the full width, and
 * flexGrow 0 keeps it from taking spare height. Each reason has a fixed width, which makes the row
 * run past the edge and scroll.
 */
const styles = StyleSheet.create({
  pitch: { alignItems: 'center', gap: 8 },
  picture: { width: 140, height: 96 },
  title: { fontSize: 18, lineHeight: 21, letterSpacing: 0.4 },
  text: { textAlign: 'center' },
  curve: { marginVertical: 4 },
  list: { alignSelf: 'stretch', flexGrow: 0 },
  reasons: { gap: 8, paddingHorizontal: 24 },
  reason: { width: 164, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, borderRadius: 12 },
  reasonText: { flex: 1 },
});
