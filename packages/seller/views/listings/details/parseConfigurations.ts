/*
 * Reshapes the configurations of a project into entries for display, grouped by apartment type,
 * and finds one of them again by its id. Each configuration that remains after removed and
 * repeated ones are dropped becomes an entry, with details filled in from its attributes and from
 * the project. Floor plans are gathered into groups on the way. The lookup expects an outer record
 * whose values hold lists of groups, each with its own data.
 */
import { getAreaUnit } from '@tavreno/common/domain/listings/areaUnits';
import {
  configsOf,
  recordsIn,
  textsIn,
  wordOf,
  type Listing,
} from '@tavreno/common/domain/listings/listingFields';
import { nonBhkIds } from '@tavreno/common/domain/listings/listingTables';
import { getImageResolution } from '@tavreno/common/domain/listings/listingTexts';
import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import { PROPERTY_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { getImageUrlWithSize } from '@tavreno/common/shared/utilities/imageLinks';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';

/** Floor plans of one kind: its addresses stand under `floor_plan_url_2D`, `low_res_floor_plan_url_2D` … */
interface FloorPlanGroup {
  /**
   * Missing where the group was begun by a plan that had no second tag.
   */
  readonly configTag?: string;
  readonly tags: readonly string[];
  readonly [address: `${string}_url_${string}`]: string;
}

interface InfoRow {
  readonly title: string;
  readonly value: string;
}

/**
 * Returns a new group instead of changing the old one. The tag becomes part of the key: "2D" fills
 * `floor_plan_url_2D` and its low resolution twin. A second plan with the same tag replaces both
 * addresses, while the Set keeps the tag listed once.
 */
const joined = (group: FloorPlanGroup, tag: string, url: string): FloorPlanGroup => ({
  ...group,
  tags: [...new Set([...group.tags, tag])],
  [`floor_plan_url_${tag}`]: getImageUrlWithSize(url, getImageResolution()),
  [`low_res_floor_plan_url_${tag}`]: getImageUrlWithSize(url, IMAGE_VERSIONS.P),
});

/** A plan goes to those of its second tag. One without goes to the first group. */
const groupFloorPlans = (plans: unknown): readonly FloorPlanGroup[] =>
  recordsIn(plans).reduce<readonly FloorPlanGroup[]>((groups, plan) => {
    // The first tag names the kind of plan, the second the group it belongs to. A plan without
    // tags is left out.
    const [tag, configTag] = textsIn(plan.tags);
    if (!tag) return groups;
    // No match gives -1, and groups[-1] is undefined just as groups[0] is in an empty list, so
    // either case starts a new group. Plans tagged [2D, A], [3D, A] and [2D, B] end as two groups:
    // A with both kinds, B with one.
    const place = configTag ? groups.findIndex((group) => group.configTag === configTag) : 0;
    const group = groups[place];
    const url = textOf(plan.floor_plan_url);
    return group
      ? groups.map((one) => (one === group ? joined(one, tag, url) : one))
      : [...groups, joined({ ...(configTag && { configTag }), tags: [] }, tag, url)];
  }, []);

const READY_TO_MOVE = 'Ready to Move';

/**
 * The ready status wins over any date. Otherwise the first date that isn't blank counts, from the
 * most specific source to the least: attributes, configuration, project.
 */
const possessionOf = (attributes: AnswerFields, config: Listing, project: Listing): string =>
  attributes.current_status === READY_TO_MOVE
    ? READY_TO_MOVE
    : ([attributes, config, project].map(({ possession_date: date }) => wordOf(date)).find(Boolean) ?? '');

const entryOf = (config: Listing, project: Listing) => {
  const { id, property_type, selected_area, apartment_type_id: type, price, formatted_price } = config;
  const attributes = fieldsOf(config.project_attributes);
  const title = textOf(config.title);
  // Both are worked out ahead because a blank one has to leave out its whole row in parsed_data.
  const [possession, rera] = [possessionOf(attributes, config, project), wordOf(attributes.rera_reg_id)];
  const areas: InfoRow[] = recordsIn(config.area_information).map(({ name, value }) => ({
    title: textOf(name),
    value: `${wordOf(value)} ${getAreaUnit(project)}`,
  }));
  // A title such as "2 BHK Apartment" gives the configTitle "2 BHK". An empty title leaves
  // shareMsg empty too, so no message is built around a gap.
  return {
    id,
    title,
    property_type,
    selected_area,
    apartment_type_id: type,
    price,
    formatted_price,
    configTitle: title.replace('Apartment', '').trim(),
    shareMsg: title && `Look at this ${title} on Tavreno`,
    apartment_group_name: nonBhkIds.includes(numberOf(type))
      ? PROPERTY_TYPE.PLOT_PC
      : textOf(config.apartment_group_name),
    rera_reg_id: rera || null,
    name: textOf(attributes.name) || null,
    current_status: (isEmpty(attributes) ? project : attributes).current_status,
    area_configs: areas,
    parsed_data: [
      ...areas,
      ...(possession ? [{ title: 'Possession Date', value: possession }] : []),
      ...(rera ? [{ title: 'RERA ID', value: rera }] : []),
    ],
    floor_plan_urls: groupFloorPlans(config.floor_plan_urls),
  };
};

/**
 * Derived from entryOf, so a change to what it returns shows up in the groups as well.
 */
export type ProjectConfiguration = ReturnType<typeof entryOf>;

interface ConfigurationGroup {
  apartment_group_name: string;
  total: number;
  property_type: unknown;
  data: ProjectConfiguration[];
}

/** What can be had in a project, by types of apartment: all that is known of it, and the same in groups. */
export const parseConfigurations = (
  project: Listing,
): {
  inventory_config_detail: Record<string, ProjectConfiguration[]>;
  inventory_config: Record<string, ConfigurationGroup>;
} => {
  // Removed configurations must go before the search for duplicates, or a removed one could push
  // out a live one with the same id.
  const configs = configsOf(project).filter(({ _destroy: isGone }) => !isGone);
  // findIndex returns the first place an id occurs, so only that one passes. Ids 7, 9, 7 leave the
  // first two. Configurations without an id count as equal to one another.
  const entries = configs
    .filter(({ id }, place) => configs.findIndex((config) => config.id === id) === place)
    .map((config) => entryOf(config, project));
  // Keys that look like whole numbers are listed in ascending order by Object.entries, whatever
  // order the entries came in.
  const byType: Record<string, ProjectConfiguration[]> = {};
  for (const entry of entries) (byType[wordOf(entry.apartment_type_id)] ??= []).push(entry);
  // The name and property type of a group come from its first entry. Its data is the same array
  // that stands in inventory_config_detail, so a change to one shows in the other.
  const groups = Object.entries(byType).map(([type, data]) => [
    type,
    {
      apartment_group_name: data[0]?.apartment_group_name ?? '',
      total: data.length,
      property_type: data[0]?.property_type,
      data,
    },
  ]);
  return { inventory_config_detail: byType, inventory_config: Object.fromEntries(groups) };
};

/** The configuration with that id, and under which key it stands. */
export const getSharedConfigDataFromId = (
  id: unknown,
  configsByBhk: unknown,
): { sharedBhkId: string | null; sharedConfig: AnswerFields | null } => {
  for (const [sharedBhkId, bhk] of Object.entries(fieldsOf(configsByBhk))) {
    // Two levels of data are opened here: the list of groups under the key, then the
    // configurations in each group.
    const configs = recordsIn(fieldsOf(bhk).data).flatMap(({ data }) => recordsIn(data));
    // Without this check a missing id would match a configuration that has none either. The
    // comparison is strict, so "12" doesn't find 12.
    const sharedConfig = id == null ? undefined : configs.find((config) => config.id === id);
    if (sharedConfig) return { sharedBhkId, sharedConfig };
  }
  return { sharedBhkId: null, sharedConfig: null };
};
