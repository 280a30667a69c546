/** The listings that a package's button opens: of a service, or of the one with most of them. */
type Redirection = 'rent' | 'buy' | 'pg' | 'mostActive';

interface PackageCta {
  readonly showCTA: boolean;
  readonly CTAtext?: string;
  readonly redirection?: Redirection;
  readonly showLocalities?: boolean;
}

const promote = (redirection: Redirection, showLocalities?: boolean): PackageCta => ({
  showCTA: true,
  CTAtext: 'Promote',
  redirection,
  showLocalities,
});

/** What a broker can do with a package, by the number of its product. */
export const packagesMap: Readonly<Record<number, PackageCta>> = {
  22: { showCTA: false, showLocalities: false },
  30: promote('rent', true),
  31: promote('rent', true),
  32: promote('buy', true),
  53: promote('mostActive'),
  57: promote('buy', true),
  70: promote('pg'),
  77: promote('buy'),
  81: promote('pg', true),
  83: promote('mostActive'),
  88: promote('rent', true),
  272: promote('mostActive'),
};

/** The products that include tours of a listing. */
export const breviloPackages: readonly (number | undefined)[] = [83, 56];
