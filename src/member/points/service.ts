import type { Flag } from '@/service/flags'
import { createAsk, type Answer, type Outcome } from '@/service/requests'

export interface PointsMovement {
  points_serial_id: number | string
  /** The reason, in parts separated by commas. */
  message: string
  created_at: string
  /** Negative if spent. */
  io_points: number | string
}

export interface Task {
  task_id: Flag
  task_name: string
  task_points: number | string
  task_description: string
  /** How often it was done, and the maximum. */
  is_complete: number | string
  max_count: number | string
}

export interface PointsCommands {
  /** `type`: 2 for all, 1 for received, 0 for spent. Sends the rows after `last_id`. */
  POINT_LOG: { sends: { type: string; last_id: string }; answers: Outcome & { data: PointsMovement[] } }
  GET_TASK_LIST: { sends: object; answers: Answer<{ daily_task: Task[]; newbie_task: Task[] }> }
}

export const askPoints = createAsk<PointsCommands>({
  POINT_LOG: { data: [{}] },
  GET_TASK_LIST: { data: { daily_task: [{}], newbie_task: [{}] } },
})
