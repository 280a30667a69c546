/*
 * Draws the first page of a trial: a cover picture with a second one laid over it, a title, and a
 * row for each benefit in the trial's texts. It takes no props and leads nowhere, so it can be
 * drawn without a navigator. Being seen is the one thing it reports.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';
import { FREE_TRIAL_IMAGES, freeTrialTexts } from './freeTrialTexts';

const { title, subTitle, otherInfo } = freeTrialTexts.welcomeScreen;

/** What a free trial brings. */
export const FreemiumWelcomeScreen = () => {
  // Reported once per mount, under a category of its own and without the origin fields that the
  // page for an ended trial sends.
  useEffect(() => trackEvent(EC.FREEMIUM_START_POPUP, EA.SEEN), []);
  return (
    <View testID="freemiumWelcome">
      <KitImage resizeMode="cover" source={FREE_TRIAL_IMAGES.welcomeBg} style={styles.cover} />
      <KitImage resizeMode="contain" source={FREE_TRIAL_IMAGES.leadsBg} style={styles.leads} />
      <View style={styles.texts}>
        <RoleText kind="title" style={styles.title}>
          {title}
        </RoleText>
        <RoleText style={styles.centred} tone="quiet">
          {subTitle}
        </RoleText>
        {otherInfo.map(({ id, icon, content }) => (
          <View key={id} style={styles.benefit}>
            <KitImage source={FREE_TRIAL_IMAGES[icon]} style={styles.icon} />
            <RoleText numberOfLines={2} style={styles.content}>
              {content}
            </RoleText>
          </View>
        ))}
      </View>
    </View>
  );
};

/**
 * `as const` keeps 'center' a literal type. As a plain string it would not fit `textAlign` once
 * spread into `title` below.
 */
const centred = { textAlign: 'center' } as const;

/**
 * `leads` is out of the flow, so the texts start right under the cover. It ends at 16 + 130 = 146,
 * inside the cover's 180; a taller picture would run over the title.
 */
const styles = StyleSheet.create({
  cover: { width: '100%', height: 180 },
  leads: { position: 'absolute', top: 16, alignSelf: 'center', width: 200, height: 130 },
  texts: { rowGap: 12, padding: 16, paddingBottom: 32 },
  title: { ...centred, fontFamily: FONTS.appFontMedium, fontSize: 18, lineHeight: 24 },
  centred,
  benefit: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ROLES.light.inset,
  },
  icon: { width: 38, height: 38 },
  content: { flex: 1 },
});
