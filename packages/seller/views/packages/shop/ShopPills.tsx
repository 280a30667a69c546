/*
 * Offers the two rows of pills that choose a shelf. PillTabs speaks in positions, so each row
 * translates its value into an index and the pressed index back into a value for onChange.
 */
import { CATEGORY_PILLS, PillTabs, type PillTab } from '../../shared/tabs/PillTabs';
import type { PlanService } from './ownerShop';
import { SHOP_TEXTS } from './SHOP_TEXTS';

const { FOR_LEASE, FOR_PG, FOR_RENT, FOR_SELL } = SHOP_TEXTS;

type ServicePill = PillTab & { readonly key: PlanService };

/**
 * The order carries meaning: position 0 stands for homes and 1 for commercial, as CategoryPills
 * converts the flag with Number and compares the index with 1.
 */
const tabContent: readonly PillTab[] = CATEGORY_PILLS.map((pill) => ({
  ...pill,
  title: `${pill.title} Listing`,
}));

const ofHomes: readonly ServicePill[] = [
  { key: 'SELL', title: FOR_SELL },
  { key: 'RENT', title: FOR_RENT },
  { key: 'PG', title: FOR_PG },
];
/**
 * The key stays 'RENT' and only the title says lease. There is no PG here.
 */
const ofCommercial: readonly ServicePill[] = [
  { key: 'SELL', title: FOR_SELL },
  { key: 'RENT', title: FOR_LEASE },
];

interface CategoryPillsProps {
  isCommercial: boolean;
  isBlocked?: boolean;
  onChange: (isCommercial: boolean) => void;
}

/** Homes, or commercial listings. */
export const CategoryPills = ({ isCommercial, isBlocked, onChange }: CategoryPillsProps) => (
  <PillTabs
    blockedToggle={isBlocked}
    initialIndex={Number(isCommercial)}
    onTabPress={(index) => onChange(index === 1)}
    tabContents={tabContent}
  />
);

interface ServicePillsProps {
  isCommercial: boolean;
  service: PlanService;
  onChange: (service: PlanService) => void;
}

/** To sell it, or to let it. */
export const ServicePills = ({ isCommercial, service, onChange }: ServicePillsProps) => {
  const pills = isCommercial ? ofCommercial : ofHomes;
  // The key mounts a new row when the list of pills changes. The service must be in that list:
  // 'PG' on a commercial shelf would give the index -1.
  return (
    <PillTabs
      key={String(isCommercial)}
      initialIndex={pills.findIndex(({ key }) => key === service)}
      onTabPress={(index) => {
        const pill = pills[index];
        if (pill) onChange(pill.key);
      }}
      tabContents={pills}
    />
  );
};
