/*
 * Shows the analysis chart in three states: games against a line, gains and losses around zero,
 * and no line with nothing scored. One set of bars feeds all three, and the later ones replace
 * only the heights.
 */
import { Specimens } from '../gallery/Specimen'
import { palette } from '../palette'
import { OverUnderAnalysisChart } from './scrollKit'

export const title = 'Analysis chart'

/**
 * The half point means that no whole result can equal the line.
 */
const LINE = 241.5
const RESULTS = [212, 305, 241, 188, 277, 260, 319, 154, 233, 298, 0]
/**
 * Matched to `RESULTS` by position, so both lists need the same length.
 */
const OPPONENTS = ['MIA', 'NE', 'NYJ', 'KC', 'DEN', 'LV', 'LAC', 'CIN', 'CLE', 'PIT', 'BAL']

const toColor = (result: number) => (result > LINE ? palette.jungleGreen : palette.vermilion)

/**
 * 305 is above the line and turns green, 241 falls below and turns red. The closing 0 is falsy and
 * turns silver instead of counting as under.
 */
const bars = RESULTS.map((result, place) => ({
  x: `${OPPONENTS[place]} ${place + 9}/12`,
  y: result,
  fill: result ? toColor(result) : palette.silver,
}))

const toEntry = (text: string, backgroundColor: string) => ({ label: { text }, symbol: { style: { backgroundColor } } })

const legendSettings = {
  position: 'bottom',
  data: [
    toEntry('Current Line', palette.azureRadiance),
    toEntry('Under', palette.vermilion),
    toEntry('Over', palette.jungleGreen),
  ],
}

/**
 * The second chart's bars keep their first colours, so its fills do not follow the new heights.
 */
export const render = () => (
  <>
    <Specimens title="Eleven games against a line">
      <OverUnderAnalysisChart
        settings={{
          barChartSettings: { data: bars },
          lineChartSettings: {
            data: [
              { x: 0, y: LINE },
              { x: bars[0].x, y: LINE },
            ],
          },
          labelChartSettings: { text: '241½', datum: { x: bars.length, y: LINE } },
          legendSettings,
        }}
      />
    </Specimens>
    <Specimens title="Yards won and lost">
      <OverUnderAnalysisChart
        settings={{
          barChartSettings: { data: bars.slice(0, 4).map((bar, place) => ({ ...bar, y: [-3, 12, 0, -1][place] })) },
          legendSettings: { data: [] },
        }}
      />
    </Specimens>
    <Specimens title="No line, nothing scored">
      <OverUnderAnalysisChart
        settings={{
          barChartSettings: { data: bars.slice(0, 4).map((bar) => ({ ...bar, y: 0 })) },
          legendSettings: { position: 'top', data: [toEntry('No Current Line available', palette.silver)] },
        }}
      />
    </Specimens>
  </>
)
