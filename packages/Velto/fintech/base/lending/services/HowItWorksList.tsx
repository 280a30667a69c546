/*
 * Lists steps as rows of a picture and a text, under an optional CurvedSectionHeader. The caller
 * passes in all the content, and nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CurvedSectionHeader, type CurvedSectionHeaderProps } from './CurvedSectionHeader';

interface HowItWorksStep {
  readonly image: KitImageSource;
  readonly text: string;
}

interface HowItWorksListProps {
  /**
   * Left out, nothing at all is drawn, not even the header. An empty list still draws the sheet
   * with its header.
   */
  hiwData?: readonly HowItWorksStep[];
  headerData?: CurvedSectionHeaderProps;
}

const HowItWorksItem = ({ image, text }: HowItWorksStep) => (
  <View style={styles.item}>
    <KitImage resizeMode="contain" source={image} style={styles.picture} />
    <RoleText style={styles.text} tone="quiet">
      {text}
    </RoleText>
  </View>
);

/**
 * showSubText comes after the spread, so it wins over a false in headerData. Keys come from the
 * position: the first row is HIW-10.
 */
export const HowItWorksList = ({ hiwData, headerData }: HowItWorksListProps) =>
  hiwData && (
    <View style={styles.sheet} testID="how_it_works">
      {headerData && <CurvedSectionHeader {...headerData} showSubText />}
      {hiwData.map((step, index) => (
        <HowItWorksItem key={`HIW-${index + 10}`} {...step} />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  sheet: { paddingBottom: 24, backgroundColor: ROLES.light.card },
  item: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingVertical: 8 },
  picture: { width: 66, height: 67 },
  text: { flex: 1, lineHeight: 23 },
});
