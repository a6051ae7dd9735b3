/*
 * Draws the band that heads a team's injured players: logo, thin line, then the names over a
 * gradient. `Band` holds the layout, and both the real header and its grey placeholder fill it, so
 * the two share height and columns. The caller says whether the team is the first in the list,
 * which settles the gap above it.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BasicTeam } from '@/services/eventData'
import { changeProtocol } from '@/ui/kit/imageUrl'
import { ParticipantLogo } from '@/ui/kit/ParticipantLogo'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { GreyBar } from '../leagueTabKit/eventCardParts'

/**
 * The three colours are spread evenly, so the grey has faded to white by the middle and the right
 * half stays white.
 */
const GRADIENT = [palette.gallery, palette.white, palette.white] as const
const LEFT = { x: 0, y: 0.5 }
const RIGHT = { x: 1, y: 0.5 }

type BandProps = { logo: ReactNode; isFirst: boolean; children: ReactNode }

/**
 * A band that isn't first gets a top margin, which parts it from the previous team's players; the
 * first sits directly under whatever precedes it.
 */
const Band = ({ logo, isFirst, children }: BandProps) => (
  <LinearGradient colors={GRADIENT} start={LEFT} end={RIGHT} style={[styles.band, !isFirst && styles.apart]}>
    <View style={styles.logoColumn}>{logo}</View>
    <View style={styles.line} />
    <View style={styles.names}>{children}</View>
  </LinearGradient>
)

type InjuredTeamProps = { team: BasicTeam; isFirst: boolean; showFullName: boolean }

/** Heads a team's injured players. */
export function InjuredTeam({ team, isFirst, showFullName }: InjuredTeamProps) {
  const { nam, sn, nn, rank, imageurl } = team
  const name = showFullName ? nam : sn
  const logo = (
    <ParticipantLogo image={changeProtocol(imageurl)} participant={name} style={styles.logo} boxStyle={styles.logo} />
  )
  // A rank of 0 counts as no rank, and the ternary yields null, so no stray 0 is drawn. A ranked
  // team reads like "#4  Ashvale", the number in grey. The nickname line is left out when `nn` is
  // empty, and the name is then centred alone.
  return (
    <Band isFirst={isFirst} logo={logo}>
      <Text bolder size={13} textTransform="uppercase" numberOfLines={1}>
        {rank ? <Text bolder size={13} color="dustyGray">{`#${rank}\u00a0 `}</Text> : null}
        {name}
      </Text>
      {nn ? (
        <Text size={13} textTransform="uppercase" numberOfLines={1}>
          {nn}
        </Text>
      ) : null}
    </Band>
  )
}

export const InjuredTeamPlaceholder = () => (
  <Band isFirst logo={<GreyBar width={fs(32)} style={styles.greyLogo} />}>
    <GreyBar width={fs(80)} />
    <GreyBar width={fs(100)} />
  </Band>
)

const styles = StyleSheet.create({
  band: { height: fs(56), flexDirection: 'row', alignItems: 'center', paddingHorizontal: fs(16) },
  apart: { marginTop: fs(20) },
  logoColumn: { width: fs(48) },
  logo: { width: fs(40), height: fs(40) },
  greyLogo: { height: fs(32), borderRadius: fs(4) },
  line: { width: fs(1.25), height: fs(25), backgroundColor: palette.alto },
  names: { flex: 1, gap: fs(4), marginLeft: fs(12) },
})
