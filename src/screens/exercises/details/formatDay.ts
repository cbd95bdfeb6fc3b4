import dayjs from 'dayjs'
import { toTitleCase } from '#/utils/texts'

export const formatDay = (time: number) => toTitleCase(dayjs(time).format('D MMMM YYYY'))
