/*
 * Keeps the orders a broker makes in the package shop and turns the paid ones into packages and
 * pinnings. An order begins with the app's opportunity object and stays unpaid until
 * payBrokerOrder marks it. What was bought is not stored apart: readBrokerOrder works it out from
 * the opportunity each time. The lists for a person then join paid orders with what the person had
 * from the start.
 */
import { fieldsOf, numberOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PEOPLE, type Person } from './data/people';
import { BROKER_SHOP, entryOf, packagesOf, pinningsOf } from './data/sellerPackages';
import { spentOf } from './pinnings';
import type { State } from './state';

interface BrokerOrder {
  readonly id: number;
  /** As the app tells it: it grows with the steps of the purchase. */
  opportunity: object;
  isPaid: boolean;
}

const createOrders = () => new Map<number, BrokerOrder>();
/**
 * Ids count up from here by the size of the map: the first order is 700001, the second 700002.
 * Removing an order would make a later id collide.
 */
const FIRST_ORDER = 700_001;

/**
 * Number lets an id that arrives as text find its order; text that is no number becomes NaN and
 * finds nothing.
 */
export const findBrokerOrder = (state: State, id: unknown): BrokerOrder | undefined =>
  state.own(createOrders).get(Number(id));

export const beginBrokerOrder = (state: State, opportunity: object): number => {
  const orders = state.own(createOrders);
  const id = FIRST_ORDER + orders.size;
  orders.set(id, { id, opportunity, isPaid: false });
  return id;
};

const SHOP = BROKER_SHOP.packageGroups.flatMap(({ packages }) => [...packages]);

/** What an order is for. Nothing until a package was chosen. */
export const readBrokerOrder = ({ id, opportunity, isPaid }: BrokerOrder) => {
  const { account, uuid, opportunityPackageMappingV2Details: chosen } = fieldsOf(opportunity);
  if (!Array.isArray(chosen)) return undefined;
  const [{ packageId, salesPrice, pricingParameters } = {}] = recordsOf(chosen);
  // One shop item goes by three ids, and the app may send any of them.
  const item = SHOP.find((one) => [one.id, one.rentId, one.resaleId].includes(numberOf(packageId) as never));
  return (
    item && {
      id,
      isPaid,
      item,
      buyer: textOf(fieldsOf(account).tavrenoProfileId),
      city: Array.isArray(uuid) ? textOf(uuid[0]) : '',
      price: numberOf(salesPrice),
      days: numberOf(fieldsOf(pricingParameters).promotedDays),
    }
  );
};

export const payBrokerOrder = (state: State, order: BrokerOrder): void => {
  order.isPaid = true;
  // The buyer is known only from the opportunity, so with no package chosen, or one not in the
  // shop, the order is marked paid but no person is.
  const buyer = state.people.find(({ uuid }) => uuid === readBrokerOrder(order)?.buyer);
  if (buyer) buyer.isPaid = true;
};

const boughtBy = (state: State, { uuid }: Person) =>
  [...state.own(createOrders).values()].flatMap((order) => {
    const read = order.isPaid ? readBrokerOrder(order) : undefined;
    return read?.buyer === uuid ? [read] : [];
  });

/** A broker who has paid only now has nothing but what they bought. */
export const asBefore = (person: Person): Person =>
  person.role === 'broker'
    ? { ...person, isPaid: PEOPLE.find(({ id }) => id === person.id)?.isPaid }
    : person;

/**
 * Items with an npPinningCount are left out here because pinningsNow lists them. Bought packages
 * come before the earlier ones.
 */
export const packagesNow = (state: State, person: Person) => {
  const before = packagesOf(asBefore(person));
  const bought = boughtBy(state, person)
    .filter(({ item }) => !item.npPinningCount)
    .map(({ id, item, days }) =>
      entryOf({
        slot: id,
        name: item.packTitle,
        from: 0,
        to: days,
        caps: { slot_listing_cap: item.slotCount, brevilo_listing_cap: item.brevilos },
      }),
    );
  return { ...before, live: [...bought, ...before.live] };
};

const DAY = 86_400_000;

/**
 * Bought pinnings appear under "active" only, and their period starts anew at each call: 30 days
 * always end 30 days from now.
 */
export const pinningsNow = (state: State, person: Person, status: string) => {
  const bought = boughtBy(state, person).filter(({ item }) => item.npPinningCount);
  return [
    ...(status === 'active' ? bought : []).map(({ id, item, days }) => ({
      opportunityId: id,
      npPinningPackageProductDetails: [
        {
          startDate: Date.now(),
          endDate: Date.now() + days * DAY,
          validity: days,
          totalCap: item.npPinningCount,
          totalSlots: spentOf(state, id),
        },
      ],
    })),
    ...pinningsOf(asBefore(person), status).map((order) => ({
      ...order,
      npPinningPackageProductDetails: order.npPinningPackageProductDetails.map((product) => ({
        ...product,
        totalSlots: product.totalSlots + (status === 'active' ? spentOf(state, order.opportunityId) : 0),
      })),
    })),
  ];
};
