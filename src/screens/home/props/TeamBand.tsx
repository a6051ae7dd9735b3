import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { ParticipantLogo } from '@/ui/kit/ParticipantLogo'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import type { PropsItem } from './rows'

type TeamBandProps = Extract<PropsItem, { kind: 'team' }>['team'] & {
  /** The header above sets the first team apart already. */
  isFirst: boolean
}

const GRADIENT = ['#f4f4f4', '#ffffff'] as const
const PLAIN = [palette.white, palette.white] as const

/** Heads a team's players. */
export function TeamBand({ name, nickName, imageurl, isFirst }: TeamBandProps) {
  return (
    <LinearGradient colors={isFirst ? PLAIN : GRADIENT} style={[styles.band, !isFirst && styles.apart]}>
      <ParticipantLogo image={imageurl} participant={name} style={styles.logo} />
      <View style={styles.separator} />
      <View style={styles.texts}>
        <Text bolder size={14} textTransform="uppercase" numberOfLines={1}>
          {name}
        </Text>
        <Text textTransform="uppercase" numberOfLines={1}>
          {nickName}
        </Text>
      </View>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  band: { height: fs(56), flexDirection: 'row', alignItems: 'center', paddingHorizontal: fs(16) },
  apart: { marginTop: fs(22) },
  logo: { width: fs(33), height: fs(33) },
  separator: { width: 1, height: fs(30), marginHorizontal: fs(12), backgroundColor: palette.silver },
  texts: { flex: 1, gap: fs(2) },
})
