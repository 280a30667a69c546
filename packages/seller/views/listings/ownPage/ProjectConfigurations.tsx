/*
 * Shows a project's configurations in one card, each with its title, price, areas and small floor
 * plans, and opens a pressed plan large in a viewer. The parsed record is flattened twice, first
 * into configurations and then into plans. Each row draws its own plans, while the viewer gets
 * those of all rows, so a pressed plan has to be found again in the common list. The opened plan
 * is the only state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { PictureViewer } from '@tavreno/common/ui/pictureViewer/PictureViewer';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { parseConfigurations, type ProjectConfiguration } from '../details/parseConfigurations';
import type { ListingRecord } from '../ListingRecord';

interface Plan {
  /**
   * The low resolution address, drawn in the row; source is the one that the viewer opens.
   */
  small: string;
  source: string;
  caption: string;
}

/**
 * Each tag of a group makes one plan, and the tag is also the end of the two field names that hold
 * its addresses. With the title "2 BHK" and the tag "east" it reads floor_plan_url_east and is
 * captioned "2 BHK, east". An absent address becomes an empty text, and an empty title or tag
 * leaves no stray comma.
 */
const plansOf = ({ title, floor_plan_urls: groups }: ProjectConfiguration): readonly Plan[] =>
  groups.flatMap((group) =>
    group.tags.map((tag) => ({
      small: group[`low_res_floor_plan_url_${tag}`] ?? '',
      source: group[`floor_plan_url_${tag}`] ?? '',
      caption: [title, tag].filter(Boolean).join(', '),
    })),
  );

/** What can be had in a project: of each kind its size, its price and its plans. */
export const ProjectConfigurations = ({ project }: { project: ListingRecord }) => {
  // Undefined while the viewer is closed.
  const [opened, setOpened] = useState<Plan>();
  const { inventory_config_detail: byType } = parseConfigurations(project);
  const configurations = Object.values(byType).flat();
  // Built in the same order as the rows, so the viewer goes through the plans as the card shows
  // them.
  const plans = configurations.flatMap(plansOf);
  // The index serves only to leave the first row without a dividing line above it.
  const renderConfiguration = (configuration: ProjectConfiguration, index: number) => (
    <View key={wordOf(configuration.id)} style={[styles.row, index > 0 && styles.divided]}>
      <View style={styles.line}>
        <RoleText style={styles.title}>{configuration.title}</RoleText>
        <RoleText kind="heading">
          {wordOf(configuration.formatted_price) && `₹ ${wordOf(configuration.formatted_price)}`}
        </RoleText>
      </View>
      {configuration.area_configs.map(({ title, value }) => (
        <RoleText key={title} kind="note" tone="quiet">
          {`${title}: ${value}`}
        </RoleText>
      ))}
      <View style={styles.plans}>
        {plansOf(configuration).map((plan) => (
          <PressArea
            key={plan.source}
            accessibilityLabel={`Plan: ${plan.caption}`}
            onPress={() => setOpened(plans.find(({ source }) => source === plan.source))}
            testID="floorPlan"
          >
            <KitImage cacheImage resizeMode="contain" source={plan.small} style={styles.plan} />
          </PressArea>
        ))}
      </View>
    </View>
  );
  // Without configurations this yields false, which React draws as nothing, so no empty card is
  // left on the page.
  return (
    configurations.length > 0 && (
      <Card title="Configurations and plans">
        {configurations.map(renderConfiguration)}
        <PictureViewer
          onClose={() => setOpened(undefined)}
          pictures={plans}
          start={opened && plans.findIndex(({ source }) => source === opened.source)}
          visible={opened !== undefined}
        />
      </Card>
    )
  );
};

const styles = StyleSheet.create({
  row: { rowGap: 4, paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderColor: ROLES.light.line },
  line: { flexDirection: 'row', columnGap: 12 },
  title: { flex: 1 },
  plans: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  plan: { width: 96, height: 72, marginTop: 6, borderRadius: 6, backgroundColor: ROLES.light.inset },
});
