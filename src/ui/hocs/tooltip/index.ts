export { withGenericTooltip, withMultilineTooltip, type TooltipTip } from './contents'
export { withTooltip, type TooltipAnchorProps, type TooltipContentProps, type TooltipProps } from './withTooltip'
