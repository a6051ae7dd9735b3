/** The market types of each sport, for whoever builds requests without the rest of the package. */
export { MARKET_TYPE_GROUPS, mainMarketsBySport } from './core/markets'
