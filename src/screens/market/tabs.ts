/*
 * Defines the tabs of a market screen and decides which of them a market gets. A tab without
 * `showIf` is there for every market, and the result keeps the order of `TABS`.
 */
import type { MarketType } from '@/state/marketType'
import { useStaticScroll, type TabDefinition } from '@/ui/scaffolds'
import { AnalysisTab as AnalysisPage } from './analysis/AnalysisTab'
import { OddsTab as OddsPage } from './OddsTab'

export const OddsTab = 'oddsTab'
export const AnalysisTab = 'analysisTab'

type MarketTab = TabDefinition & { showIf?: (market: MarketType, isPlayerProps?: boolean) => boolean }

const TABS: MarketTab[] = [
  { key: OddsTab, name: OddsTab, label: 'ODDS', component: OddsPage },
  {
    key: AnalysisTab,
    name: AnalysisTab,
    label: 'ANALYSIS',
    component: AnalysisPage,
    // With `isPlayerProps` left out the tab stays hidden, even for TOTALS.
    showIf: ({ bettingOptionType }, isPlayerProps) => bettingOptionType === 'TOTALS' && isPlayerProps === true,
  },
]

export const getOrderedTabs = (market: MarketType, isPlayerProps?: boolean): TabDefinition[] =>
  TABS.filter(({ showIf }) => !showIf || showIf(market, isPlayerProps))

/**
 * Covers the hidden tab too: hooks must run in the same number on every render, so the market
 * can't decide here.
 */
export const useTabRefs = () => [useStaticScroll(OddsTab), useStaticScroll(AnalysisTab)]
