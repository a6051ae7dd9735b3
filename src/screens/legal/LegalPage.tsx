/*
 * Lays out a legal document as a scrolling page: a header with the title and, for dated pages, the
 * covered site and the date, then the body. The caller supplies all the wording of the body as
 * blocks, which LegalBlocks renders in the given order.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { AppScrollView } from '@/ui/components'
import type { ScreenNavigation } from '@/ui/frames'
import { Text } from '@/ui/text'
import type { Block } from './blocks'
import { LegalBlocks } from './LegalBlocks'
import { legalStyles } from './legalStyles'
import { siteName } from './links'

type LegalPageProps = {
  navigation: ScreenNavigation
  title: string
  /**
   * Taken from the props of Text, so it accepts just what Text accepts. It affects the title
   * alone; the body and the date lines keep their own font.
   */
  family?: ComponentProps<typeof Text>['family']
  /** Only a page with a date tells which sites it covers. */
  lastUpdated?: string
  blocks: Block[]
}

export function LegalPage({ navigation, title, family, lastUpdated, blocks }: LegalPageProps) {
  return (
    <AppScrollView navigation={navigation}>
      <View style={legalStyles.body}>
        <View style={legalStyles.header}>
          <Text bold size={35} align="center" family={family} role="heading" style={legalStyles.title}>
            {title}
          </Text>
          {lastUpdated && (
            <>
              <Text bold size={16}>
                Sites Covered:
              </Text>
              <Text bold size={16}>
                {siteName}
              </Text>
              <Text bold size={18} align="center" style={legalStyles.centered}>
                Last Updated: {lastUpdated}
              </Text>
            </>
          )}
        </View>
        <View>
          <LegalBlocks blocks={blocks} />
        </View>
      </View>
    </AppScrollView>
  )
}
