import { device } from '@/platform/device'
import { entireScreenWidth, rem } from '@/ui/theme/units'
import { DAYS_AFTER_CURRENT } from './calendarWindow'

export const CALENDAR_ITEM_WIDTH = rem(80)
export const CALENDAR_CONTAINER_HEIGHT = rem(100)
export const CALENDAR_ITEM_HEIGHT = CALENDAR_CONTAINER_HEIGHT - rem(15)
export const CALENDAR_ACTIVE_OVERLAY_HEIGHT = CALENDAR_CONTAINER_HEIGHT - rem(2)
export const INITIAL_INDEX_OFFSET = 2

const itemsAcross = entireScreenWidth / CALENDAR_ITEM_WIDTH
export const AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT = Math.floor(itemsAcross)

// One day stands in the middle, so that the whole ones in view are an odd number.
const AMOUNT_OF_FULLY_VISIBLE_ITEMS_PER_VIEWPORT =
  AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT - (AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT % 2 === 1 ? 0 : 1)
const AMOUNT_OF_PARTIALLY_VISIBLE_ITEMS_PER_VIEWPORT =
  Math.ceil(itemsAcross) === AMOUNT_OF_FULLY_VISIBLE_ITEMS_PER_VIEWPORT ? 0 : 2
const AMOUNT_OF_ITEMS_PER_VIEWPORT =
  AMOUNT_OF_FULLY_VISIBLE_ITEMS_PER_VIEWPORT + AMOUNT_OF_PARTIALLY_VISIBLE_ITEMS_PER_VIEWPORT

export const INVISIBLE_WIDTH_OF_THE_SIDE_ITEMS =
  (CALENDAR_ITEM_WIDTH * AMOUNT_OF_ITEMS_PER_VIEWPORT - entireScreenWidth) / 2

/** Behind a spacer this wide, scrolling by so many days puts that day in the middle. */
export const HEADER_AND_FOOTER_WIDTH = (entireScreenWidth - CALENDAR_ITEM_WIDTH) / 2
export const TODAY_SCROLL_POSITION = CALENDAR_ITEM_WIDTH * DAYS_AFTER_CURRENT

const NUM_OF_SIDE_CALENDAR_ITEMS = CALENDAR_ITEM_WIDTH * Math.ceil(AMOUNT_OF_ITEMS_PER_VIEWPORT / 2)
const VIEWABLE_CALENDAR_ITEM_OFFSET = 20 + (device.isTablet ? CALENDAR_ITEM_WIDTH : 0)

/** How far the strip scrolls either way until today is out of sight. */
export const TODAY_SIGHT = NUM_OF_SIDE_CALENDAR_ITEMS - VIEWABLE_CALENDAR_ITEM_OFFSET
